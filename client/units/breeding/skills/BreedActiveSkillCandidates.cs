namespace Korvane.Town.Breed;

/// <summary>The skills that a slot may rise to, with the chance of that, or change to. Without any it is hidden.</summary>
public sealed class BreedActiveSkillCandidates : Component
{
    public Text probabilityText = null!;
    [Below, Prototype] public BreedActiveSkillCandidateCell cell = null!;

    ComponentPool Cells => field ??= new(cell);

    public void Setup(BreedActiveSkillCandidatesModel? model)
    {
        Node.SetActive(model is { HasCandidates: true });
        if (model is null)
            return;
        probabilityText.SetOrHide(model.HasLevelUp ? model.Chance * 100 : null);
        Cells.ReturnAll();
        // A change at the first level asks for no characteristics.
        foreach (var candidate in model.Models)
        {
            var isFree = !model.HasLevelUp && candidate.BattleSkillLevel.ToLevel == 1;
            Cells.Get<BreedActiveSkillCandidateCell>().Setup(isFree ? candidate with { TagParameters = [] } : candidate, unit: null);
        }
    }
}

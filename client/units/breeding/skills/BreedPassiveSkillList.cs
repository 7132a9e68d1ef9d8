namespace Korvane.Town.Breed;

/// <summary>A few passive skills, one under the other, or a word for when there are none.</summary>
public sealed class BreedPassiveSkillList : Component
{
    [Below, Prototype] public BreedPassiveSkillDetailCell cell = null!;
    public Node? emptyObject;

    ComponentPool Cells => field ??= new(cell);

    /// <param name="sourceOf">The kind of unit that a skill comes from, or 0.</param>
    public void Setup(PassiveSkillData[] skills, SkillChangeType mark, Func<PassiveSkillData, int> sourceOf)
    {
        emptyObject?.SetActive(skills is []);
        Cells.ReturnAll();
        foreach (var skill in skills)
            Cells.Get<BreedPassiveSkillDetailCell>().Setup(skill, mark, sourceOf(skill));
    }
}

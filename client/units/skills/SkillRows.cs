namespace Korvane.Town.Member.Skill;

/// <summary>A short list of skills, one row under the other.</summary>
public sealed class SkillRows : Component
{
    [Below, Prototype] public MemberSkillCell cellTemplate = null!;
    public ScrollArea? scroll;

    public int Count => Pool.ItemList.Count;

    ComponentPool Pool => field ??= new(cellTemplate);

    /// <summary>Hides itself when there are none.</summary>
    public void Setup(IEnumerable<MemberSkillCellModel> models)
    {
        Pool.ReturnAll();
        foreach (var model in models)
            Pool.Get<MemberSkillCell>().Setup(model);
        Node.SetActive(Count > 0);
        scroll?.NormalizedPosition = Vector2.UnitY;
    }
}

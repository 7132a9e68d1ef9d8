/*
 * Fills a scroll with one pooled cell for each skill model, in the order given. Before that it
 * looks for the first model above level 1, whose cell alone carries the message about breeding.
 */
namespace Korvane.Town.Member;

/// <summary>One tab of a unit's skills.</summary>
public sealed class SubUnitDetailListTab : Component
{
    [Below, Prototype] public SubUnitDetailSkillCell cellTemplate = null!;
    public ScrollArea skillScroll = null!;

    ComponentPool SkillCellPool => field ??= new(cellTemplate);

    public void Setup(SubUnitDetailSkillCellModel[] models)
    {
        // A song that begins above the first level is only taught in a Duet.
        var firstTaught = Array.Find(models, model => model.SkillLevel > 1);
        SkillCellPool.ReturnAll();
        // Levels 1, 1, 4 and 6 put the message on the 4. The test is by reference because records
        // compare by value, and an equal row would show the message too.
        foreach (var model in models)
            SkillCellPool.Get<SubUnitDetailSkillCell>().Setup(model, isFirstOfBreedOnly: ReferenceEquals(model, firstTaught));
        skillScroll.NormalizedPosition = Vector2.UnitY;
    }
}

public sealed class SubUnitDetailSkillCell : Component
{
    public MemberSkillCell memberSkillCell = null!;
    public Node titleTextRoot = null!;
    public Text titleText = null!;
    public Node goLearningOnlyInBreedMessage = null!;

    public void Setup(SubUnitDetailSkillCellModel model, bool isFirstOfBreedOnly)
    {
        memberSkillCell.Setup(model.MemberSkillCellModel);
        titleTextRoot.SetActive(model.TitleText != "");
        titleText.Value = model.TitleText;
        goLearningOnlyInBreedMessage.SetActive(isFirstOfBreedOnly);
    }
}

/*
 * Shows a chorus's Harmonies as a sorted list and marks what rose or fell against an earlier list.
 * Setup turns the skills into models and sizes the scroll, and the Fill callback gives a cell the
 * model at its index. The cell keeps that model and publishes it on the Town's broker when its
 * button is clicked.
 */
namespace Korvane.Town.Member.LinkSkill;

public sealed record ActiveLinkSkillModel(DeckLinkSkill DeckLinkSkill, bool IsLevelUp = false, bool IsLevelDown = false)
{
    public bool IsMaxLevel => DeckLinkSkill.Level >= DeckLinkSkill.MaxLevel;
}

/// <summary>The Harmonies that a chorus brings, the highest first.</summary>
public sealed class ActiveLinkSkillScroll : Component
{
    public InfiniteGridScroll scroll = null!;
    public Node goEmpty = null!;

    ActiveLinkSkillModel[] models = [];

    /// <param name="before">If given, each is marked as risen or fallen against these.</param>
    public void Setup(IEnumerable<DeckLinkSkill> skills, IReadOnlyList<DeckLinkSkill>? before = null)
    {
        // Without an earlier list former is null, and comparing with null is false both ways, so
        // nothing is marked. With one, a missing skill counts as level 0: none before and 1 now is
        // a rise, 3 before and 2 now a fall. A Harmony that has vanished gets no row.
        models =
        [
            .. from skill in skills
            orderby skill.Level descending, skill.LinkSkillId descending
            let former = before?.LevelOf(skill.LinkSkillId)
            select new ActiveLinkSkillModel(skill, skill.Level > former, skill.Level < former),
        ];
        goEmpty.SetActive(models is []);
        scroll.Setup(models.Length);
    }

    protected override void OnCreated() => scroll.Fill<ActiveLinkSkillCell>(cell => cell.Setup(models[cell.Index]));
}

/// <summary>Its states are max, up and down.</summary>
public sealed class ActiveLinkSkillCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Text levelText = null!;
    public Text? effectText;

    ActiveLinkSkillModel model = null!;

    public void Setup(ActiveLinkSkillModel model)
    {
        var skill = (this.model = model).DeckLinkSkill;
        skillIcon.Setup(SkillIcon.Type.LinkSkill, skill.LinkSkillId);
        nameText.Value = skill.Name;
        levelText.Format(skill.Level, skill.MaxLevel);
        effectText?.Set(skill.MemoriaSkill?.DescriptionLong);
        Node.SetState("max", model.IsMaxLevel);
        Node.SetState("up", model.IsLevelUp);
        Node.SetState("down", model.IsLevelDown);
    }

    /// <summary>
    /// The listener reads the field at the click, so a cell refilled for another index publishes
    /// its newer model.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickActiveLinkSkillMessage(model)));
}

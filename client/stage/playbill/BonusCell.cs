/*
 * Draws one row in the list of bonuses from a BonusCellParameter. The bonus type picks the picture
 * and decides whether there is a purchase button, while IsLock sets the look of the row and
 * whether that button can be pressed. Setup sets each part on or off, so a cell that is set up
 * again keeps nothing of its last bonus.
 */
namespace Korvane.Town.Produce;

public sealed record BonusCellParameter(
    BonusCell.BonusType BonusType, int Id, string Title, bool IsLock, DateTimeOffset? LimitTime, string Description);

/// <summary>One source of a bonus. It holds "locked" while it is not at work.</summary>
public sealed class BonusCell : InfiniteGridCell
{
    public SkillIcon skillIcon = null!;
    public Node passportThumbnail = null!;
    public Node genesisBonusThumbnail = null!;
    public Text titleText = null!;
    public Text limitTimeText = null!;
    public Text descriptionText = null!;
    public CommonPushButton purchaseButton = null!;

    public enum BonusType { Skill, Pass, LinkSkill, Genesis }

    public void Setup(BonusCellParameter parameter)
    {
        var type = parameter.BonusType;
        Node.SetState(States.Locked, parameter.IsLock);
        skillIcon.Node.SetActive(type is BonusType.Skill or BonusType.LinkSkill);
        // Id is read for these two types only, and the type tells which kind of skill it belongs
        // to.
        if (skillIcon.Node.ActiveSelf)
            skillIcon.Setup(type == BonusType.Skill ? SkillIcon.Type.Passive : SkillIcon.Type.LinkSkill, parameter.Id);
        passportThumbnail.SetActive(type == BonusType.Pass);
        genesisBonusThumbnail.SetActive(type == BonusType.Genesis);
        purchaseButton.Node.SetActive(type == BonusType.Pass);
        purchaseButton.LabelText = LocalizationText.Get(parameter.IsLock ? "dialog_button_buy" : "stage.bonus.bought");
        // A pass already at work keeps its button as a label that says so, but it cannot be
        // pressed.
        purchaseButton.IsInteractable = parameter.IsLock;
        titleText.Set(parameter.Title);
        // A bonus without an end has null here, and the text is hidden.
        limitTimeText.SetOrHide(parameter.LimitTime);
        descriptionText.Set(parameter.Description);
    }

    protected override void OnCreated() => purchaseButton.OnClickUp.AddListener(
        () => this.OpenSeasonTickets(CommonSettingType.monthly_passport_pass_group_id.ToValue()));
}

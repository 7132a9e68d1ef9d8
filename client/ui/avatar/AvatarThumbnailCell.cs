/*
 * Fills a grid cell with a unit's thumbnail, its order number in a team and its bonus mark, and
 * publishes a message when it is clicked. The avatar and battle versions of Setup both lead to
 * Show, which stores the unit id and then sets every visible part. The click handler is subscribed
 * in OnCreated and reads the stored id at the moment of the click, so a reused cell reports the
 * unit it was last given.
 */
namespace Pellox.Common;

public readonly record struct AvatarThumbnailCellMessage(int UnitId);

/// <summary>A unit as a member of a team or as a bonus. It is dark and deaf while it cannot be chosen.</summary>
public sealed class AvatarThumbnailCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonPushButton button = null!;
    public Node bonusObject = null!;
    public Node joinObject = null!;
    public Text orderText = null!;

    /// <summary>
    /// While this is 0, the filter in OnCreated lets no click through.
    /// </summary>
    int unitId;

    public void Setup(IAvatarThumbnailCell model, bool isInteractable, IDeckUnit? deckUnit = null, bool isBonus = false) =>
        Setup(model.Avatar, isInteractable, deckUnit?.TeamType ?? TeamType.Waiting, deckUnit?.TeamPosition ?? 0, isBonus);

    /// <summary>
    /// A null avatar is logged and Show is not reached, so the cell keeps its former content and
    /// id.
    /// </summary>
    public void Setup(IAvatar? avatar, bool isInteractable, TeamType teamType = TeamType.Waiting, int position = 0, bool isBonus = false)
    {
        if (avatar is null)
            Log.Error("modelのnullは許容していません");
        else
            Show(new AvatarThumbnailModel(avatar), avatar.UnitId, isInteractable, teamType, position, isBonus);
    }

    /// <summary>A unit of a fight. Clicks on it mean nothing.</summary>
    public void Setup(IAvatarThumbnail battleUnit, int position) =>
        Show(battleUnit, unitId: 0, isInteractable: true, TeamType.Support, position, isBonus: false);

    public void SetupDefaultSubUnit(SubUnitAvatarData subUnitAvatar)
    {
        Setup(subUnitAvatar, isInteractable: true);
        // Must follow Setup, which fills the thumbnail from the avatar's model, rarity included.
        SetRarity(null);
    }

    public void SetRarity(AvatarRarity? rarity) => avatarThumbnail.SetRarity(rarity);

    public void SetTeamType(TeamType teamType) => Node.SetState("support", teamType == TeamType.Support);

    /// <param name="position">Counts from 1 in the front, and from 0 in the support team.</param>
    public void SetPosition(TeamType teamType, int position)
    {
        joinObject.SetActive(teamType != TeamType.Waiting);
        // Support position 0 reads 1, and front position 1 also reads 1.
        orderText.Set(teamType == TeamType.Front ? position : position + 1);
    }

    public void SetInteractable(bool isInteractable)
    {
        button.IsInteractable = isInteractable;
        avatarThumbnail.Node.SetState(States.Grey, !isInteractable);
    }

    protected override void OnCreated() => button.OnClickUp.Where(_ => unitId != 0)
        .Subscribe(_ => Broker.Default.Publish(new AvatarThumbnailCellMessage(unitId))).AddTo(this);

    /// <summary>
    /// The id comes apart from the model, because a battle unit needs its face but must keep 0
    /// here.
    /// </summary>
    void Show(IAvatarThumbnail model, int unitId, bool isInteractable, TeamType teamType, int position, bool isBonus)
    {
        this.unitId = unitId;
        avatarThumbnail.Setup(model);
        bonusObject.SetActive(isBonus);
        SetTeamType(teamType);
        SetPosition(teamType, position);
        SetInteractable(isInteractable);
    }
}

/*
 * A grid cell for one avatar, filled by MemberTab's scroll; a click hands the cell's current Index
 * to the callback from the latest Setup.
 */
namespace Korvane.Town.LimitedBonus;

public sealed class BonusAvatarThumbnail : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonPushButton button = null!;

    Action<int>? onSelect;

    /// <param name="select">Is given the cell's index when it is clicked.</param>
    public void Setup(SubUnitAvatarData? avatar, bool isSelected, Action<int> select)
    {
        onSelect = select;
        // Null leaves the previous picture in place.
        if (avatar is not null)
            avatarThumbnail.Setup(new AvatarThumbnailModel(avatar));
        avatarThumbnail.Node.SetState(States.On, isSelected);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onSelect?.Invoke(Index));
}

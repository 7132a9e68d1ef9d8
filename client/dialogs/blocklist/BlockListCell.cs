/*
 * Shows one blocked player in a reusable grid row; the press on its unblock button is handled by
 * the owning layer.
 */
namespace Korvane.Common.BlockList;

public sealed class BlockListCell : InfiniteGridCell
{
    public ProfileThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text rankText = null!;
    public CommonPushButton unblockButton = null!;

    public void Setup(FriendFriend model)
    {
        thumbnail.SetupProfile(model);
        nameText.Value = model.name;
        rankText.Set(model.rank);
    }
}

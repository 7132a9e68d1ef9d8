/*
 * Adds typed views to the items of a player's profile: parsed insertion times, the item type of a
 * gallery entry, and whether a frame is activated.
 */
namespace Korvane.Network.Apis;

public partial class PlayerProfileIcon
{
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
}

public partial class PlayerProfileIconFrame
{
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
}

public partial class PlayerEmblem
{
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
}

public partial class PlayerProfileFrame
{
    /// <summary>
    /// False on a fresh record and set by ActivateFrame.
    /// </summary>
    bool wasActivated;

    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
    public ProfileFrameData? ProfileFrame => field ??= MasterDataManager.Current.ProfileFrame.FirstOrDefaultWithErrorLog(profile_frame_id);
    /// <summary>
    /// A frame with a price of 0 counts as activated without a purchase; one without a master row
    /// does so only after ActivateFrame.
    /// </summary>
    public bool IsActivated => wasActivated || ProfileFrame is { Price: 0 };

    /// <summary>
    /// Takes only the time from the other frame. The ids are neither compared nor copied, so the
    /// caller must pick the matching frame.
    /// </summary>
    public void ActivateFrame(PlayerProfileFrame other) => (wasActivated, inserted_at) = (true, other.inserted_at);
}

public partial class PlayerGallery
{
    public ItemType ItemType => (ItemType)item_type;
}

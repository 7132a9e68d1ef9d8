/*
 * Keeps the icons, icon frames and profile frames that the player owns, in lists copied from the
 * constructor's arrays. Activated frames are not stored apart: each is looked up by id among the
 * owned frames, which then takes over its data. Received items enter the list of their type,
 * matched by id.
 */
namespace Korvane.Network.Entities;

/// <summary>What the player owns to dress their profile with.</summary>
public sealed class PlayerProfileEntity : Entity<PlayerProfileEntity>
{
    /// <summary>
    /// Private because Frames shows only part of it. Activation and presents work on the full list,
    /// so a frame that is not yet valid can still be activated.
    /// </summary>
    readonly List<PlayerProfileFrame> frames;

    public PlayerProfileEntity(
        PlayerProfileIcon[] icons, PlayerProfileIconFrame[] iconFrames, PlayerProfileFrame[] frames, PlayerProfileFrame[] activatedFrames,
        int[] activatedSubUnitIds)
    {
        (Icons, IconFrames, this.frames, ActivatedSubUnitIds) = ([.. icons], [.. iconFrames], [.. frames], activatedSubUnitIds);
        // Has to come after the assignment above, since ActivateFrame searches the owned list.
        foreach (var frame in activatedFrames)
            ActivateFrame(frame);
    }

    public List<PlayerProfileIcon> Icons { get; }
    public List<PlayerProfileIconFrame> IconFrames { get; }
    public IReadOnlyList<int> ActivatedSubUnitIds { get; }

    /// <summary>The owned frames that have been released.</summary>
    public IEnumerable<PlayerProfileFrame> Frames => frames.Where(frame => frame.ProfileFrame is { IsValid: true });

    /// <summary>
    /// Follows the order of the master data, not that of the owned list, and leaves out an owned
    /// icon without a row there.
    /// </summary>
    public IEnumerable<ProfileIconData> GetPossessedIcons() =>
        MasterDataManager.Current.ProfileIcon.Where(row => Icons.Exists(icon => icon.profile_icon_id == row.Id));

    /// <summary>
    /// A frame that is not owned is logged and not added.
    /// </summary>
    public void ActivateFrame(PlayerProfileFrame activated)
    {
        if (frames.Find(frame => frame.profile_frame_id == activated.profile_frame_id) is { } owned)
            owned.ActivateFrame(activated);
        else
            Log.Error($"未所持なPlayerProfileFrame[id:{activated.profile_frame_id}]を購入済みにしようとしています!!");
    }

    /// <summary>
    /// Other item types are ignored. Only a profile frame is announced from here.
    /// </summary>
    public void ReceivedPresentItem(ItemUpdatedItem item)
    {
        switch (item.ItemType)
        {
            case ItemType.profile_icon:
                Icons.ReplaceOrAdd(new() { profile_icon_id = item.id, inserted_at = item.inserted_at }, icon => icon.profile_icon_id);
                break;
            case ItemType.profile_icon_frame:
                IconFrames.ReplaceOrAdd(
                    new() { profile_icon_frame_id = item.id, inserted_at = item.inserted_at }, frame => frame.profile_icon_frame_id);
                break;
            case ItemType.profile_frame:
                frames.ReplaceOrAdd(new() { profile_frame_id = item.id, inserted_at = item.inserted_at }, frame => frame.profile_frame_id);
                Broker.Default.Publish(new UpdatePlayerProfileFrameMessage());
                break;
        }
    }
}

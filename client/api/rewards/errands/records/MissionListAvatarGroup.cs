/*
 * Missions grouped under one avatar, with a lock for the group.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionListAvatarGroup
{
    public int avatar_id;
    public MissionListEntity[] entities = [];
    public bool is_locked;
}

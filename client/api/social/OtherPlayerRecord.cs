namespace Korvane.Network.Apis;

/// <summary>The members that every record about another player spells alike.</summary>
public abstract class OtherPlayerRecord
{
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int world_id;

    public int WorldId => world_id;
    public string PlayerId => player_id;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
}

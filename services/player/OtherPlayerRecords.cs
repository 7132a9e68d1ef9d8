namespace Korvane.Services;

static class OtherPlayerRecords
{
    extension(OtherPlayerRecord record)
    {
        /// <summary>For an initialiser: fills in whom the record is about.</summary>
        public Player About
        {
            set
            {
                (record.player_id, record.world_id) = (value.Id, value.WorldId);
                (record.profile_icon_id, record.profile_icon_frame_id) = (value.Profile.IconId, value.Profile.IconFrameId);
            }
        }
    }
}

/*
 * Tells whether a home line is bound to a season or a time of day, and whether that fits now.
 */
namespace MasterData;

public sealed partial class VoiceHomeData
{
    public bool LimitExists => !StartAt.IsDefault() && !EndAt.IsDefault();

    public bool IsWithinLimited => ServerDateTime.IsValidWithNotDefault(StartAt, EndAt);

    public bool TimeExists => StartTime != "" && EndTime != "";

    /// <summary>
    /// A null answer from TimeOfDay counts as outside the time.
    /// </summary>
    public bool IsWithinTime => TimeOfDay.IsNowBetween(StartTime, EndTime) == true;

    public string GetCueName() => CueName != "" ? CueName : Tables.VoiceCue.FirstOrDefaultWithErrorLog(VoiceCueId)?.CueName ?? "";
}

/*
 * Looks up a box lunch's master data and works out how long its boost still runs at a given gauge
 * time.
 */
namespace Korvane.Network.Apis;

public partial class BackstageBoxLunch
{
    public BackstageBoxLunchData? BoxLunch => field ??= MasterDataManager.Current.BackstageBoxLunch.FirstOrDefault(box_lunch_id);
    public float StatusUpRate => BoxLunch?.StatusUpRate ?? 0;

    public TimeSpan GetRemainingTime(DateTimeOffset gaugeAt)
    {
        var endAt = ServerDateTime.ParseOrDefault(parameter_up_end_at);
        // Ending 12:00 and read at 11:40 leaves 20 minutes; read at 12:00 or later, it leaves
        // zero, never a negative span.
        return endAt <= ServerDateTime.ParseOrDefault(calculated_at) || endAt <= gaugeAt ? TimeSpan.Zero : endAt - gaugeAt;
    }

    public bool IsOutOfTime(DateTimeOffset gaugeAt) => GetRemainingTime(gaugeAt) == TimeSpan.Zero;
}

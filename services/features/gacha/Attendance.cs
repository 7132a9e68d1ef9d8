namespace Korvane.Services;

/// <summary>The prizes for calling often. Calls count over all auditions that show its gauge, and are never lost.</summary>
static class Attendance
{
    static readonly List<Sheet.Line> Steps = Sheets.Read("AttendancePrizes");

    public static int CallsOfARound => Steps[^1].Whole("Calls");

    /// <summary>Counts one call, and answers with what that has earned.</summary>
    public static Goods[] Count(Player player)
    {
        var calls = player.AttendedCalls + 1;
        player.AttendedCalls = calls % CallsOfARound;
        return Steps.Find(step => step.Whole("Calls") == calls) is { } reached ? reached.Goods() : [];
    }

    public static GachaTreasureChestInfo Describe(Audition audition, Player player) => !audition.CountsAttendance ? new() : new()
    {
        current_point = player.AttendedCalls,
        is_loop = true,
        steps = [.. Steps.Select(step => new GachaTreasureChestInfoStep
        {
            required_point = step.Whole("Calls"),
            is_received = step.Whole("Calls") <= player.AttendedCalls,
            reward_list = Array.ConvertAll(step.Goods(), prize => prize.ToRecord()),
        })],
    };
}

sealed partial class Player
{
    public int AttendedCalls { get; set; }
}

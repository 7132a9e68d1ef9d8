namespace Korvane.Services;

public sealed partial class Player
{
    public Galley Galley { get; init; } = new();
}

/// <summary>
/// Whoever sits here is drilled by the hour, up to their drill limit. The Stew Pot holds seconds, and empties only while somebody gains.
/// </summary>
public sealed class Galley
{
    const int FirstPot = 12 * 3600;
    const int SecondsAStep = 60;

    public int Extensions { get; set; }
    public int Stew { get; set; } = FirstPot / 2;
    public DateTimeOffset StirredAt { get; set; }

    /// <summary>The seconds of eating for which each supper still works.</summary>
    public Dictionary<int, int> Suppers { get; init; } = [];

    /// <summary>Those that are taken, by their index.</summary>
    public Dictionary<int, GalleySeat> Seats { get; init; } = [];

    public int Pot => FirstPot + Extensions * CommonSettingType.gauge_point_increase_by_extension.ToValue();

    public BackstageGauge Gauge => new()
    {
        max_gauge_point = Pot,
        remaining_gauge_point = Stew,
        extended_gauge_count = Extensions,
        calculated_at = StirredAt.ToISOString(),
        gauge_end_at = StirredAt.AddSeconds(Stew).ToISOString(),
    };

    public BackstageBoxLunch[] SupperRecords => [.. Suppers.Select(supper => new BackstageBoxLunch
    {
        box_lunch_id = supper.Key,
        calculated_at = StirredAt.ToISOString(),
        parameter_up_end_at = StirredAt.AddSeconds(supper.Value).ToISOString(),
    })];

    /// <summary>Lets the time since the last stirring pass.</summary>
    /// <returns>What each has gained.</returns>
    public BackstageUpdatedSubUnit[] Stir(Player player, double gainAnHour, DateTimeOffset now)
    {
        foreach (var (index, _) in Seats.Where(seat => !player.Troupe.Exists(one => one.Id == seat.Value.PerformerId)).ToList())
            Seats.Remove(index);
        var guests = Seats.Values.Select(seat => (Seat: seat, Performer: player.Performer(seat.PerformerId)))
            .Select(guest => (guest.Seat, guest.Performer, Room: guest.Seat.RoomOf(guest.Performer))).ToList();
        var seconds = (int)Math.Clamp((now - StirredAt).TotalSeconds, 0, Stew);
        for (; seconds > 0 && guests.Exists(guest => guest.Seat.Gain < guest.Room); seconds -= SecondsAStep)
        {
            var gain = gainAnHour * Eat(Math.Min(seconds, SecondsAStep));
            guests.ForEach(guest => guest.Seat.Gain = Math.Min(guest.Seat.Gain + gain, guest.Room));
        }
        StirredAt = now;
        return [.. guests.Where(guest => guest.Seat.Gain >= 1).Select(guest => new BackstageUpdatedSubUnit
        {
            sub_unit_id = guest.Performer.Id,
            parameter_type = (int)guest.Seat.Parameter,
            upped_parameter_value = guest.Seat.HandOver(guest.Performer),
            updated_player_sub_unit = player.Describe(guest.Performer),
        })];
    }

    /// <summary>What does not fit is spilt.</summary>
    public void Add(BackstageBoxLunchData supper, int count)
    {
        var seconds = (long)supper.RecoveryGaugePoint * count;
        Stew = (int)Math.Min(Stew + seconds, Pot);
        Suppers[supper.Id] = (int)Math.Min(Suppers.GetValueOrDefault(supper.Id) + seconds, Stew);
    }

    /// <returns>The hours that it is worth.</returns>
    double Eat(int seconds)
    {
        Stew -= seconds;
        double worth = seconds;
        foreach (var (id, left) in Suppers.ToList())
        {
            worth += Math.Min(left, seconds) * (double)Tables.BackstageBoxLunch.Row(id).StatusUpRate;
            Suppers[id] = Math.Max(0, left - seconds);
        }
        return worth / TimeSpan.SecondsPerHour;
    }
}

public sealed class GalleySeat
{
    public int PerformerId { get; init; }
    public UnitParameterType Parameter { get; init; }

    /// <summary>What has not yet been handed over: between two stirrings, less than a point.</summary>
    public double Gain { get; set; }

    int Index => Parameter - UnitParameterType.strength;

    public int ValueOf(Performer performer) => performer.Drilled[Index];

    public int LimitOf(Performer performer) => performer.DrillLimits[Index];

    public int RoomOf(Performer performer) => Math.Max(0, LimitOf(performer) - ValueOf(performer));

    public int HandOver(Performer performer)
    {
        var points = Math.Min((int)Gain, RoomOf(performer));
        performer.Drilled[Index] += points;
        Gain %= 1;
        return points;
    }
}

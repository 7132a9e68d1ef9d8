/*
 * Turns a typed command into an action on the running festival and a text that says how it went.
 * Run splits the command into words and matches them: phases set the services' clock, faults go to
 * the list that RealtimeServer consults for each request, and the rest acts on the broker and its
 * clients. MomentOf, Named and int.Parse reject a bad word by throwing, and Run makes the
 * exception's message its answer.
 */
namespace Korvane.Services;

/// <summary>Typed commands that direct the Square Festival while the game runs.</summary>
public sealed class FestivalConsole(LocalServices services)
{
    const string Help = """
        phase PHASE           move the clock on to morning, dares, line-up, shows, half-time or night
        light PLACE GUILD     hand a place (1 to 11) to one of the group's guilds (1 to 4)
        kick REASON           scaling, maintenance or day_changed
        error CODE            send an error such as prepared_state
        drop                  cut the line
        fault ROUTE=KIND[:N]  as the switch --fault; "fault off" ends them all
        """;

    /// <summary>A moment of today's phase at which there is something to see; on a Sunday, of Saturday's.</summary>
    /// <exception cref="FormatException">There is no such phase.</exception>
    public static DateTimeOffset MomentOf(string phase, DateTimeOffset now)
    {
        // Hours count from the start of the game day, so a phase gives the same moment whenever it
        // is asked for that day.
        var today = new FestivalHours(now.DayStart);
        var hours = today.IsRestDay ? new(now.DayStart.AddDays(-1)) : today;
        return phase switch
        {
            "morning" => hours.DaresBegin.AddMinutes(-5),
            "dares" => hours.DaresEnd.AddHours(-2),
            "line-up" => hours.DaresEnd,
            "shows" => hours.ShowsBegin.AddSeconds(1),
            "half-time" => hours.Checkpoint.AddMinutes(-1),
            "night" => hours.DoorsOpen.AddSeconds(1),
            _ => throw new FormatException($"There is no phase {phase}."),
        };
    }

    /// <summary>Answers with a line for whoever typed it.</summary>
    public string Run(string command)
    {
        var broker = services.Realtime;
        try
        {
            // Extra spaces do not matter, but the number of words and their case do: an empty
            // command or "phase" alone ends in the help.
            switch (command.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                case ["phase", var phase]:
                    return MoveOnTo(MomentOf(phase, services.Clock.Now));
                case ["fault", "off"]:
                    services.Faults.Clear();
                    break;
                case ["fault", var fault]:
                    services.Faults.Add(fault);
                    break;
                // Looks at the first word only and stands before the cases it guards, so without
                // an audience even a bare "light" gets this answer and not the help.
                case ["light" or "kick" or "error" or "drop", ..] when !broker.HasAudience:
                    return "Nobody is at the festival.";
                case ["light", var place, var guild]:
                    return Light(int.Parse(place), int.Parse(guild));
                case ["kick", var reason]:
                    broker.Announce(Notice.Kick(Named<GvgKickType>(reason)));
                    break;
                case ["error", var code]:
                    // No request led to this error, so 0 stands where Answer would pass the
                    // request's section.
                    broker.Announce(FestivalRefusal.ToNotice(Named<GvgErrorCodeType>(code), request: 0));
                    break;
                case ["drop"]:
                    broker.DropLines();
                    break;
                default:
                    return Help;
            }
            return "Done.";
        }
        catch (Exception mistake) when (mistake is FormatException or OverflowException)
        {
            return mistake.Message;
        }
    }

    /// <summary>
    /// Enum.Parse alone would also take numbers, even those without a name, so the exact name is
    /// looked up first.
    /// </summary>
    static T Named<T>(string name) where T : struct, Enum => Enum.GetNames<T>().Contains(name)
        ? Enum.Parse<T>(name)
        : throw new FormatException($"Choose one of {string.Join(", ", Enum.GetNames<T>())}.");

    string MoveOnTo(DateTimeOffset moment)
    {
        if (services.HasQuickFestival)
            return "A quick day keeps its own hours.";
        if (moment < services.Clock.Now)
            return "That is over for today. With --start-over, the switch --festival goes back to it.";
        services.Clock.Now = moment;
        return $"It is {moment:HH:mm}.";
    }

    string Light(int siteId, int guildNumber)
    {
        // Stays the answer unless the callback gets as far as handing the place over.
        var answer = "There is no such place or guild, or the guild holds it already.";
        services.Realtime.Direct(evening =>
        {
            var square = evening.Group.Squares.Find(one => one.Id == siteId);
            // Guilds are counted by position: 1 is index 0, while 0 or a number past the end gives
            // null instead of an exception.
            var guild = evening.Group.Guilds.ElementAtOrDefault(guildNumber - 1);
            if (square is null || guild is null || square.HostId == guild.Id)
                return;
            evening.HandOver(square, guild);
            answer = "Done.";
        });
        return answer;
    }
}

namespace Korvane.Tour;

/// <summary>Does the pieces of a tour, each in a session of its own. A piece is a line, so that any process can be given it.</summary>
public sealed class Tourist(Album album)
{
    const int SoakRounds = 10;

    public static IEnumerable<string> Visits(IEnumerable<Stop> stops, IEnumerable<string> languages) =>
        stops.SelectMany(_ => languages, (stop, language) => $"visit {stop.Id} {language}");

    public static string Soaking(int seed, string language) => $"soak {seed} {language}";

    /// <summary>Its findings are the <see cref="Request"/>s that the stop makes.</summary>
    public static string Survey(Stop stop, string language) => $"survey {stop.Id} {language}";

    /// <inheritdoc cref="FaultTrial.FaultsFor"/>
    public static IEnumerable<string> Trials(Stop stop, string language, string request, int turn) =>
        FaultTrial.FaultsFor(turn).Select(fault => $"try {stop.Id} {language} {request} {fault}");

    /// <summary>Fails unless these outcomes, of all stops, have shown every view between them.</summary>
    public static Outcome Completeness(IEnumerable<Outcome> outcomes) => Outcome.Of("The tour", [..
        Pellox.Views.Index.Entries.Keys.Except(outcomes.SelectMany(outcome => outcome.ShownViews)).Order(StringComparer.Ordinal)
            .Select(view => $"No stop shows {view}.")]);

    public Outcome Perform(string piece) => piece.Split(' ') switch
    {
        ["visit", var stop, var language] => Play(piece, Stop.Find(stop).Name, language, Stop.Find(stop).Walk),
        ["soak", var seed, var language] => Play(piece, $"Soak{seed}", language, game => new Soak(game, int.Parse(seed)).Play(SoakRounds)),
        ["survey", var stop, var language] => Survey(piece, Stop.Find(stop), language),
        ["try", var stop, var language, var request, var fault] => Play(
            piece, $"{Stop.Find(stop).Name}-{request.Replace('/', '_')}-{fault}", language,
            game => new FaultTrial(game, Request.Parse(request), fault).Walk(Stop.Find(stop))),
        _ => throw new FormatException($"\"{piece}\" is no piece of a tour."),
    };

    Outcome Survey(string piece, Stop stop, string language)
    {
        List<Request> requests = [];
        var outcome = Play(piece, stop.Name, language, game => requests = FaultTrial.Survey(game, stop));
        return outcome with { Findings = [.. requests.Select(request => request.ToString())] };
    }

    // A walk that goes wrong leaves a picture of where it ended.
    Outcome Play(string piece, string name, string language, Action<GameSession> walk)
    {
        using var game = new GameSession(language) { Album = album with { Name = name } };
        List<string> problems;
        try
        {
            walk(game);
            problems = game.TakeProblems();
        }
        catch (Exception exception)
        {
            problems = [exception.ToString()];
        }
        if (problems is not [])
            game.Picture(Album.Failure);
        return Outcome.Of(piece, problems) with { ShownViews = [.. game.ShownViews] };
    }
}

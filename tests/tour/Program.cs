/*
 * Runs the tour from the command line: parses the options, checks the built content, then draws
 * layouts, serves as a worker, or queues soaks, fault trials or plain visits to stops. The order
 * of the branches matters, since a worker process must begin to serve before a queue is made. Bad
 * usage and unknown stops exit with 2, unsound content and failed layouts with 1, and the queued
 * modes with what Outcome.Conclude answers.
 */
using Korvane.Tour;

if (TourOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(TourOptions.Usage);
    return 2;
}
if (options.Unloads)
    BaseView.MaxViewCountInHierarchy = 2;
if (!BuiltContent.IsSound())
    return 1;
if (options.Mode == TourMode.Layouts)
    return LayoutPictures.Draw(options.Names, options.Languages, options.Folder) ? 0 : 1;

var tourist = new Tourist(new(options.Folder, KeepsOnlyFailures: options.Mode != TourMode.Stops));
if (Worker.IsThisProcess)
    return Worker.Serve(tourist.Perform);

var queue = new WorkQueue(args, tourist.Perform);
if (options.Mode == TourMode.Soak)
{
    var seeds = options.Names.Select(int.Parse);
    // The seed also picks the language: of two languages, seed 6 takes the first and seed 7 the
    // second.
    return Outcome.Conclude(queue.Run([.. seeds.Select(seed => Tourist.Soaking(seed, options.Languages[seed % options.Languages.Count]))]));
}

if (options.Names.Find(name => !Stop.All.Any(stop => Answers(stop, name))) is { } unknown)
{
    Console.Error.WriteLine($"There is no stop {unknown}.");
    foreach (var feature in Stop.All.GroupBy(stop => stop.Feature, stop => stop.Name))
        Console.Error.WriteLine($"  {feature.Key}: {string.Join(' ', feature)}");
    return 2;
}
var stops = Stop.All.Where(stop => options.Names is [] || options.Names.Exists(name => Answers(stop, name))).ToList();
if (options.Mode == TourMode.Faults)
    return Outcome.Conclude(TryFaults(options.Languages[0]));

var visits = queue.Run([.. Tourist.Visits(stops, options.Languages)]);
// Completeness is judged only when no names narrow the choice, as a partial tour would leave gaps
// anyway.
return Outcome.Conclude(options.Names is [] ? [.. visits, Tourist.Completeness(visits)] : visits);

// What several stops ask from the same view is tried in the first of them only.
Outcome[] TryFaults(string language)
{
    var surveys = queue.Run([.. stops.Select(stop => Tourist.Survey(stop, language))]);
    // Pairs by position, so the queue has to answer the surveys in the order of the stops.
    var requests = stops.Zip(surveys).SelectMany(pair => pair.Second.Findings, (pair, request) => (Stop: pair.First, Request: request));
    // Turns count distinct requests: if stop A finds X, and B finds X and Y, then X is tried at A
    // with turn 0 and Y at B with turn 1.
    var trials = requests.DistinctBy(found => found.Request)
        .SelectMany((found, turn) => Tourist.Trials(found.Stop, language, found.Request, turn));
    return [.. surveys, .. queue.Run([.. trials])];
}

// A name may be a feature too, and then chooses all of its stops.
static bool Answers(Stop stop, string name) =>
    stop.Name.Equals(name, StringComparison.OrdinalIgnoreCase) || stop.Feature.Equals(name, StringComparison.OrdinalIgnoreCase);

using Korvane.Tour;

if (TourOptions.Parse(args) is not { } options)
{
    Console.Error.WriteLine(TourOptions.Usage);
    return 2;
}
if (options.DrawsLayouts)
    return LayoutPictures.Draw(options.Names, options.Languages, options.Folder) ? 0 : 1;
if (options.Soaks)
    return options.Names.Select(int.Parse).Count(seed => !Survives(seed, options)) == 0 ? 0 : 1;

if (options.Names is [])
{
    var problems = string.Concat(await Task.WhenAll(Walks.Start(options.Languages, options.Folder).Values));
    Console.Error.Write(problems);
    return problems is "" ? 0 : 1;
}
if (options.Names.Find(name => !Stop.All.Any(stop => Answers(stop, name))) is { } unknown)
{
    Console.Error.WriteLine($"There is no stop {unknown}.");
    foreach (var feature in Stop.All.GroupBy(stop => stop.Feature, stop => stop.Name))
        Console.Error.WriteLine($"  {feature.Key}: {string.Join(' ', feature)}");
    return 2;
}

var status = 0;
foreach (var stop in Stop.All.Where(stop => options.Names.Exists(name => Answers(stop, name))))
{
    foreach (var language in options.Languages)
    {
        foreach (var problem in stop.Visit(language, options.Folder))
        {
            Console.Error.WriteLine($"{stop.Name} ({language}): {problem}");
            status = 1;
        }
    }
}
return status;

static bool Survives(int seed, TourOptions options)
{
    using var game = new GameSession(options.Languages[seed % options.Languages.Length]) { Album = (options.Folder, $"Soak{seed}") };
    var problems = new Soak(game, seed).Play(rounds: 10);
    Console.WriteLine($"Seed {seed}: {(problems is [] ? "fine" : string.Join('\n', problems))}");
    return problems is [];
}

static bool Answers(Stop stop, string name) =>
    stop.Name.Equals(name, StringComparison.OrdinalIgnoreCase) || stop.Feature.Equals(name, StringComparison.OrdinalIgnoreCase);

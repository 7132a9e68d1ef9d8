using System.Diagnostics;
using Korvane.Content;

var start = Stopwatch.GetTimestamp();
var result = ContentBuilder.Build(progress: Console.WriteLine);
foreach (var error in result.Errors)
    Console.Error.WriteLine(error);
Console.WriteLine($"Content {result.Version}: {result.Written} files written in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s.");
return result.Errors.Count == 0 ? 0 : 1;

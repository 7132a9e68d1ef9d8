using System.Diagnostics;
using Korvane.Content;

// With the folder of a published program it makes that one's content.
var start = Stopwatch.GetTimestamp();
var result = args is [var folder] ? Publication.Write(folder) : ContentBuilder.Build(progress: Console.WriteLine);
foreach (var error in result.Errors)
    Console.Error.WriteLine(error);
Console.WriteLine($"Content {result.Version}: {result.Written} files written in {Stopwatch.GetElapsedTime(start).TotalSeconds:0.0} s.");
return result.Errors.Count == 0 ? 0 : 1;

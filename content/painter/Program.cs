/*
 * Picks recipes by a regular expression on their path, then prints the paths or paints the
 * pictures on a contact sheet. It exits with 2 on a wrong number of arguments, 1 when nothing
 * matches and 0 otherwise.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Korvane.Painter;

if (args.Length is not (1 or 2 or 3))
{
    Console.Error.WriteLine(
        """
        painter PATTERN                  lists the pictures whose path matches the regular expression
        painter PATTERN FILE.png [CELL]  paints them on one contact sheet, CELL pixels wide each
        """);
    return 2;
}

Recipe[] chosen = [.. Recipes.All.Where(recipe => Regex.IsMatch(recipe.Path, args[0]))];
// An empty choice ends here even if a file was named, because ContactSheet.Save needs at least one
// picture.
if (args.Length == 1 || chosen.Length == 0)
{
    Console.WriteLine(string.Join('\n', chosen.Select(recipe => recipe.Path)));
    return chosen.Length == 0 ? 1 : 0;
}

var watch = Stopwatch.StartNew();
ContactSheet.Save(chosen, args[1], args.Length == 3 ? int.Parse(args[2]) : null);
Console.WriteLine($"{chosen.Length} pictures in {watch.Elapsed.TotalSeconds:0.0} s");
return 0;

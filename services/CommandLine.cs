namespace Korvane.Services;

public static class CommandLine
{
    /// <summary>Takes every use of a switch out of the arguments, and gives their values.</summary>
    /// <exception cref="FormatException">The switch lacks its value.</exception>
    public static List<string> TakeValues(this List<string> arguments, string name)
    {
        List<string> values = [];
        while (arguments.IndexOf(name) is >= 0 and var index)
        {
            values.Add(arguments.ElementAtOrDefault(index + 1) ?? throw new FormatException($"{name} needs a value."));
            arguments.RemoveRange(index, 2);
        }
        return values;
    }
}

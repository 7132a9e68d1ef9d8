namespace Korvane.Services;

public static class CommandLine
{
    /// <summary>Takes every use of a switch out of the arguments, and gives their values.</summary>
    /// <param name="what">Says what a value must be, for whoever mistypes it.</param>
    /// <param name="read">Throws if it is not.</param>
    /// <exception cref="FormatException">The switch lacks its value, or has one that cannot be read.</exception>
    public static List<T> TakeValues<T>(this List<string> arguments, string name, string what, Func<string, T> read)
    {
        List<T> values = [];
        while (arguments.IndexOf(name) is >= 0 and var index)
        {
            // A shift of the clock may begin with one dash; with two begins the next switch.
            if (arguments.ElementAtOrDefault(index + 1) is not { Length: > 0 } text || text.StartsWith("--", StringComparison.Ordinal))
                throw new FormatException($"{name} needs {what}.");
            try
            {
                values.Add(read(text));
            }
            catch (Exception exception) when (exception is FormatException or OverflowException or ArgumentException)
            {
                throw new FormatException($"{name}: {text} is not {what}.", exception);
            }
            arguments.RemoveRange(index, 2);
        }
        return values;
    }

    /// <inheritdoc cref="TakeValues{T}"/>
    public static List<string> TakeValues(this List<string> arguments, string name, string what) =>
        arguments.TakeValues(name, what, static text => text);
}

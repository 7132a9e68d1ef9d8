namespace Korvane.Tour;

/// <summary>A route of the game server, and the view that was on top when it was called.</summary>
sealed record Request(string Route, string View)
{
    public static Request Parse(string text) =>
        text.Split('@') is [var route, var view] ? new(route, view) : throw new FormatException($"\"{text}\" is not ROUTE@VIEW.");

    public override string ToString() => $"{Route}@{View}";
}

namespace Korvane.Content;

/// <param name="Share">Of the time that the work takes, from 0 to 1. It never falls.</param>
public sealed record BuildProgress(double Share, TimeSpan Left)
{
    public override string ToString() => $"Building content: {Share:0%}, {(Left.TotalMinutes > 1
        ? $"{Math.Ceiling(Left.TotalMinutes)} minutes"
        : $"{Math.Ceiling(Left.TotalSeconds)} seconds")} left";
}

namespace Pellox.Outside;

/// <summary>Asks in a <see cref="ReviewWindow"/>, and adds the stars to a file.</summary>
public sealed class DesktopReviews : IReviewService
{
    public static string FilePath => Path.Combine(StandIn.Folder, "reviews.txt");

    public Job Prompt()
    {
        var prompt = new Job<int>();
        StandIn.Open<ReviewWindow>().Answered += stars =>
        {
            if (stars > 0)
                StandIn.Write(FilePath, path => File.AppendAllLines(path, [$"{ServerDateTime.Now.ToISOString()} {stars}"]));
            prompt.Complete(stars);
        };
        return prompt;
    }
}

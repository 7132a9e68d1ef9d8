namespace Pellox.Outside;

/// <summary>The store's own question for a rating. The game never learns the answer.</summary>
public interface IReviewService
{
    /// <summary>Ends when the prompt is gone, or fails if it cannot be shown.</summary>
    Job Prompt();
}

namespace Korvane.Content;

/// <summary>One kind of content. Every class of the builder that implements this is run, side by side with the others.</summary>
public interface IContentStep
{
    /// <summary>Says what there is. This runs at every build, so anything slow belongs inside a <see cref="Product"/>.</summary>
    void Declare(ContentSet content);
}

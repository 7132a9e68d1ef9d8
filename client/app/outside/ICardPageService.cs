namespace Pellox.Outside;

/// <summary>Shows the payment service's pages. They answer with a link, which arrives at the <see cref="ILinkService"/>.</summary>
public interface ICardPageService
{
    void Open(Uri page);
}

namespace Pellox.Outside;

public enum CardPageAction { Look, Pay, Cancel, Decline }

/// <summary>What the stand-in for the card page tells the local payment service. A real page does that without the game.</summary>
public sealed class CardPageRequest : ApiRequest<CardPageRequest, CardPageResponse>
{
    public const string Route = "/pas/pass/gmopgcreditcard/v1/web/payment/auth";

    public string purchase_token = "";
    public CardPageAction action;

    public override string GetPath => Route;
}

public sealed class CardPageResponse : ApiResponse<CardPageRequest, CardPageResponse>
{
    public const string CancelReason = "PAS.GMOPGCREDITCARD.CANCEL", ErrorReason = "PAS.GMOPGCREDITCARD.ERROR";

    /// <summary>Empty for the page of the card's settings.</summary>
    public string product_name = "";

    public int price;
    public string redirect_url = "";
}

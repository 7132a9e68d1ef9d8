/*
 * Adds readable forms of raw fields to the records of the store and credit card shops. Texts go
 * through LocalizationText and time strings through ServerDateTime. Both are worked out anew on
 * each read, so a changed field needs no refresh.
 */
namespace Korvane.Network.Apis;

public partial class StoreShopMenu
{
    public string Comment => LocalizationText.FromServer(catch_copy);
}

public partial class CreditCardShopMenu
{
    public string Comment => LocalizationText.FromServer(catch_copy);
}

public partial class StoreShopArticle
{
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class CreditCardShopArticle
{
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class CreditCardShopHistory
{
    public string Name => LocalizationText.FromServer(name);
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
}

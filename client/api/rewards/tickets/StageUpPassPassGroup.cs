using Korvane.Purchase;

namespace Korvane.Network.Apis;

public partial class StageUpPassPassGroup
{
    public StageUpPassType PassType => (StageUpPassType)pass_type;
    public StageUpPassPaymentType PaymentType => (StageUpPassPaymentType)payment_type;
    public string Description => LocalizationText.FromServer(description);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public bool HasEndAt => !EndAt.IsDefault();

    /// <summary>By stage. The list of groups comes without passes; the detail of a group brings them.</summary>
    public StageUpPassPass[]? PassList { get; private set; }

    /// <summary>The ids of its products in the store.</summary>
    public IEnumerable<string> ProduceIds => (PassList ?? []).Select(pass => pass.product.product_id).Where(id => id != "");

    public void SetPassList(StageUpPassPass[] passes) => PassList = [.. passes.OrderBy(pass => pass.stage_number)];

    /// <summary>Gives each pass the store's price for it, or none.</summary>
    public void UpdateProducts(IEnumerable<ProductInfo>? products)
    {
        foreach (var pass in PassList ?? [])
            pass.UpdateStoreInfo(products?.FirstWith(product => product.Id, pass.ProductId));
    }

    public bool IsStageDown() => PassList?.Any(pass => pass.has_stage_up_period) ?? false;

    public bool IsSoldOutAllPass() => PassList?.All(pass => pass.IsSoldout) ?? false;
}

/*
 * Changes the automatic sale setting by grade type, one entry with an on or off flag per grade;
 * the response declares no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSaleChangeAutoSaleRequest
    : ApiRequest<EquipmentSaleChangeAutoSaleRequest, EquipmentSaleChangeAutoSaleResponse>
{
    public EquipmentAutoSaleInfo[] change_auto_sales = [];

    public override string GetPath => "/api/equipment/sale/change_auto_sale";
}

public sealed partial class EquipmentSaleChangeAutoSaleResponse
    : ApiResponse<EquipmentSaleChangeAutoSaleRequest, EquipmentSaleChangeAutoSaleResponse>;

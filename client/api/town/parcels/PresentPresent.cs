/*
 * Gives typed views over the raw present fields. The time properties parse their text at each
 * read, so a caller that sorts or filters a long list should keep the result.
 */
namespace Korvane.Network.Apis;

public partial class PresentPresent
{
    public ItemType ItemType => (ItemType)item_type;
    /// <summary>
    /// sub_unit starts as an instance and not as null, so a present without a unit is told by the
    /// empty unit id.
    /// </summary>
    public bool IsSubUnit => sub_unit.unit_id != UnitConstants.EmptyUnitId;
    public DateTimeOffset InsertedAt => ServerDateTime.ParseOrDefault(inserted_at);
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(expire_at);
    public DateTimeOffset ReceivedAt => ServerDateTime.ParseOrDefault(received_at);

    /// <summary>A present without a deadline never expires.</summary>
    public bool IsExpired => !ServerDateTime.IsValidEndAt(ExpireAt);
}

/*
 * Holds the earn records by unit id, the deck as a list of such ids, and the seconds and token
 * power gathered so far. The Update overloads are told apart by argument type: records are units,
 * an int array is the deck, and a single int is the seconds. The constructor goes through the same
 * overloads, so it also publishes the unit and deck messages. IsReceive combines the conditions
 * for an exchange, and ResetTotalSeconds starts the count anew with a new limit.
 */
namespace Korvane.Network.Entities;

/// <summary>The earn deck, whose units gather token power while the stage loop runs.</summary>
public sealed class PlayerProduceEarnEntity : Entity<PlayerProduceEarnEntity>
{
    /// <summary>
    /// Replacing the record of a known id keeps its place in the order.
    /// </summary>
    readonly OrderedDictionary<int, UnitPlayerEarnProduceSubUnit> subUnits = [];

    public PlayerProduceEarnEntity(
        UnitPlayerEarnProduceSubUnit[] records, int[] inDeckPlayerSubUnitIds, int receiveLimitSeconds, int unitAwakenCount)
    {
        (ReceiveLimitSeconds, UnitAwakenCount) = (receiveLimitSeconds, unitAwakenCount);
        Update(records);
        Update(inDeckPlayerSubUnitIds);
    }

    public IReadOnlyList<UnitPlayerEarnProduceSubUnit> SubUnits => subUnits.Values;
    public IReadOnlyList<int> InDeckPlayerSubUnitIds { get; private set; } = [];
    public long TokenPower { get; private set; }

    /// <summary>Gathered since the last exchange.</summary>
    public int TotalSeconds { get; private set; }

    /// <summary>How many more seconds can be exchanged.</summary>
    public int ReceiveLimitSeconds { get; private set; }

    /// <summary>
    /// Selects the row for LimitUnitCount, the highest one not above this count. With rows at 0, 5
    /// and 10, a count of 7 uses the row for 5; if no row is low enough, the size is 0.
    /// </summary>
    public int UnitAwakenCount { get; private set; }

    /// <summary>The size of the deck, which grows with awakenings.</summary>
    public int LimitUnitCount => MasterDataManager.Current.PlayerEarnDeckSubUnitLimit
        .Where(row => row.UnitAwakenCount <= UnitAwakenCount)
        .MaxBy(row => row.UnitAwakenCount)?.LimitMemberCount ?? 0;

    public bool IsEmptyDeck => InDeckPlayerSubUnitIds.Count == 0;
    /// <summary>
    /// Reaching the interval exactly ends it, as the comparison is strict.
    /// </summary>
    public bool IsInterval => TotalSeconds < CommonSettingType.earn_exchange_interval_seconds.ToValue();
    public bool IsReceiveLimit => ReceiveLimitSeconds < 1;
    /// <summary>
    /// Does not enter into IsReceive: with 100 seconds left and 150 gathered, this is true and an
    /// exchange can still be open.
    /// </summary>
    public bool IsOverReceiveLimit => ReceiveLimitSeconds < TotalSeconds;
    public bool IsReceive => !IsEmptyDeck && !IsInterval && !IsReceiveLimit;

    public UnitPlayerEarnProduceSubUnit? GetSubUnitOrNull(int playerSubUnitId) => subUnits.GetValueOrDefault(playerSubUnitId);

    /// <summary>
    /// For callers that expect a record to exist: a missing one is reported, while GetSubUnitOrNull
    /// just returns null.
    /// </summary>
    public UnitPlayerEarnProduceSubUnit? GetSubUnit(int playerSubUnitId) =>
        GetSubUnitOrNull(playerSubUnitId) ?? DataFault.Report<UnitPlayerEarnProduceSubUnit>($"Unit {playerSubUnitId} has no earn record.");

    /// <summary>In deck order, without units that have left the player since.</summary>
    public UnitPlayerEarnProduceSubUnit[] GetInDeckSubUnits() =>
        [.. InDeckPlayerSubUnitIds.Select(GetSubUnitOrNull).OfType<UnitPlayerEarnProduceSubUnit>()];

    public bool IsInDeck(int playerSubUnitId) => InDeckPlayerSubUnitIds.Contains(playerSubUnitId);

    public void Update(UnitPlayerEarnProduceSubUnit record) => Update([record]);

    public void Update(UnitPlayerEarnProduceSubUnit record, int unitAwakenCount)
    {
        // Set before the message goes out, so that its listeners already see the new deck size.
        UnitAwakenCount = unitAwakenCount;
        Update(record);
    }

    /// <summary>
    /// Merges by id: units not among the records stay, and records with the empty unit id are
    /// skipped.
    /// </summary>
    public void Update(UnitPlayerEarnProduceSubUnit[] records)
    {
        foreach (var record in records.Where(record => record.id != UnitConstants.EmptyUnitId))
            subUnits[record.id] = record;
        Broker.Default.Publish(new UpdatePlayerEarnUnitMessage());
    }

    public void Update(int[] inDeckPlayerSubUnitIds)
    {
        InDeckPlayerSubUnitIds = inDeckPlayerSubUnitIds;
        Broker.Default.Publish(new UpdatePlayerEarnDeckMessage());
    }

    public void Update(EarnProduceSimpleLatestData latest)
    {
        // Set before the call below, whose message then covers both values.
        TokenPower = latest.token_power;
        Update(latest.total_seconds);
    }

    public void Update(int totalSeconds)
    {
        TotalSeconds = totalSeconds;
        Broker.Default.Publish(new UpdatePlayerEarnTokenPowerMessage());
    }

    /// <summary>
    /// Leaves the token power as it is, and announces the zeroed seconds only through the receive
    /// limit message.
    /// </summary>
    public void ResetTotalSeconds(int receiveLimitSeconds)
    {
        (ReceiveLimitSeconds, TotalSeconds) = (receiveLimitSeconds, 0);
        Broker.Default.Publish(new UpdatePlayerEarnReceiveLimitMessage());
    }

    /// <summary>
    /// The deck ids are left alone. GetInDeckSubUnits skips an id without a record, but IsInDeck
    /// and IsEmptyDeck still count it until the deck is updated.
    /// </summary>
    public void RemoveUnits(int[] playerSubUnitIds)
    {
        foreach (var id in playerSubUnitIds)
            subUnits.Remove(id);
        Broker.Default.Publish(new UpdatePlayerEarnUnitMessage());
    }
}

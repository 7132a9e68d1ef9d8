namespace Korvane.Network.Entities;

/// <summary>The guild's backstage, where units in slots grow for as long as the gauge lasts.</summary>
public sealed class BackstageEntity : Entity<BackstageEntity>
{
    readonly int slotUnitCountAtSignIn;
    bool isUpdatedUnitsReviewed;

    public BackstageEntity(BackstageGauge gauge, int slotUnitCount)
    {
        slotUnitCountAtSignIn = slotUnitCount;
        Update(gauge);
    }

    public BackstageGauge? Gauge { get; private set; }

    /// <summary>Null until an answer has brought them.</summary>
    public BackstageSlot[]? Slots { get; private set; }

    public BackstageBoxLunch[] BoxLunches { get; private set; } = [];
    public BackstageUpdatedSubUnit[] UpdatedUnits { get; private set; } = [];
    public float FlowerStandStatusUpRate { get; private set; }

    /// <summary>There are gains that the player has not seen.</summary>
    public bool IsUpdatedUnits => !isUpdatedUnitsReviewed && UpdatedUnits.Length > 0;

    public bool IsSlotAssigned => Slots?.Any(slot => slot.IsAssigned) ?? slotUnitCountAtSignIn > 0;

    /// <summary>No slot can gain, so the gauge stands still.</summary>
    public bool IsPaused() => Slots?.All(slot => !slot.IsAssigned || slot.IsMax) ?? slotUnitCountAtSignIn == 0;

    public bool IsBadge() => EntityRepository.Get<GuildEntity>()?.IsGuildJoined == true && Gauge?.IsOutOfTime(IsPaused()) == true;

    /// <summary>The box lunches' factor on growth; that of the flower stands is not part of it.</summary>
    public float GetStatusUpRate()
    {
        if (Gauge is null || Gauge.IsOutOfTime(IsPaused()))
            return 0;
        var gaugeAt = Gauge.GetGaugeAt(IsPaused());
        return BoxLunches.Where(lunch => !lunch.IsOutOfTime(gaugeAt)).Aggregate(1f, (rate, lunch) => rate + lunch.StatusUpRate);
    }

    public BackstageSlot? GetSlot(int subUnitId) => subUnitId == UnitConstants.EmptyUnitId
        ? DataFault.Report<BackstageSlot>($"許容していないsubUnitId({subUnitId})")
        : Slots?.FirstWith(slot => slot.sub_unit_id, subUnitId) ?? DataFault.Report<BackstageSlot>($"存在しないsubUnitId({subUnitId})");

    public BackstageBoxLunch? GetBoxLunchOrNull(int boxLunchId) => BoxLunches.FirstWith(lunch => lunch.box_lunch_id, boxLunchId);

    public void ReviewUpdatedUnits() => isUpdatedUnitsReviewed = true;

    public void Update(BackstageGauge? gauge)
    {
        Gauge = gauge;
        Broker.Default.Publish(new UpdateBackstageEntityMessage());
    }

    /// <summary>Forgets the gauge until the backstage is opened again.</summary>
    public void DropGauge() => Update(gauge: null);

    /// <summary>Its seats stay behind. The pot is the player's own.</summary>
    public void LeaveGuild()
    {
        (Slots, UpdatedUnits) = ([], []);
        Update(Gauge);
    }

    public void Update(BackstageResponse response)
    {
        FlowerStandStatusUpRate = response.parameter_up_rate_by_flower_stand;
        var unseen = IsUpdatedUnits ? UpdatedUnits : [];
        Update(response.gauge, response.box_lunches, response.updated_sub_units, response.slots);

        // The guild's own screen asks too, and must not swallow what the Galley has yet to show.
        UpdatedUnits = [.. unseen.Concat(UpdatedUnits)
            .Where(gain => response.slots.Any(slot => slot.sub_unit_id == gain.sub_unit_id && slot.parameter_type == gain.parameter_type))
            .GroupBy(gain => gain.sub_unit_id, (id, gains) => new BackstageUpdatedSubUnit
            {
                sub_unit_id = id,
                parameter_type = gains.Last().parameter_type,
                updated_player_sub_unit = gains.Last().updated_player_sub_unit,
                upped_parameter_value = gains.Sum(gain => gain.upped_parameter_value),
            })];
    }

    /// <summary>The answer has no slots, so the gains are added to those that are held.</summary>
    public void Update(IBackstageBoxLunchUseResponse response)
    {
        foreach (var gain in response.UpdatedSubUnits)
            GetSlot(gain.sub_unit_id)?.parameter_value += gain.upped_parameter_value;
        Update(response.Gauge, response.BoxLunches, response.UpdatedSubUnits, slots: []);
    }

    public void Update(BackstageGauge gauge, BackstageBoxLunch[] boxLunches, BackstageUpdatedSubUnit[] updatedUnits, BackstageSlot[] slots)
    {
        if (slots.Length > 0)
            Slots = slots;
        (UpdatedUnits, BoxLunches) = (updatedUnits, boxLunches);
        foreach (var gain in updatedUnits)
            gain.updated_player_sub_unit.ToUpdateEntity();
        isUpdatedUnitsReviewed &= updatedUnits.Length == 0;
        Update(gauge);
    }
}

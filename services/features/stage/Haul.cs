/*
 * Gathers what won fights bring and reports it. Earn and Find pay straight into the ledger and the
 * player, and Find hands props to Sort, which keeps, sells or unpicks them. ToReward then reports
 * the difference to the amounts noted at construction, and ToBatch wraps that for a Marathon. Make
 * one before the first gain, and ask for the report after the last.
 */
namespace Korvane.Services;

/// <summary>What won fights bring: coins, exp and finds. Props that are unwanted or find no room are sold on the spot.</summary>
sealed class Haul(Ledger ledger, Random dice, ProduceStageData stage, bool isMarathon = false)
{
    readonly Player player = ledger.Player;
    /// <summary>
    /// The starting point of the report: anything gained before this moment is missing from it.
    /// </summary>
    readonly long coinsBefore = ledger.Player.Quantity(ItemType.money), expBefore = ledger.Player.Exp;
    readonly List<EquipmentEquipment> kept = [], sold = [], unpicked = [];

    public void Earn(double coins, double exp)
    {
        // Both casts cut off fractions: 10.9 coins become 10.
        ledger.Give(Goods.Coins((long)coins));
        player.Exp += (long)exp;
    }

    public void Find(int dropId, int wins)
    {
        var kinds = Props.Ordinary;
        foreach (var group in Tables.ProduceDropSettingGroup.AllWith(row => row.DropId, dropId))
        {
            var lots = Tables.ProduceDropSetting.AllWith(row => row.DropSettingGroupId, group.Id);
            // Each group is drawn separately: 3 wins with a maximum of 2 make 6 draws, each with
            // its own weighted lot.
            for (var draw = 0; draw < wins * group.MaxDropQuantity; draw++)
            {
                var lot = dice.Draw(lots, row => row.Weight);
                // An item lot gives one of every item in its rows, not one picked from them. A lot
                // of neither type brings nothing.
                if (lot.DropType == ProduceDropType.item)
                    ledger.Give(Tables.ProduceDropItem.AllWith(row => row.DropSettingId, lot.Id)
                        .Select(row => new Goods(row.ItemType, row.ItemId, 1)));
                else if (lot.DropType == ProduceDropType.equipment)
                    Sort(Props.Make(dice.Pick(kinds), Props.LevelIn(stage.Number), DrawGrade(lot), dice));
            }
        }
    }

    /// <summary>
    /// Coins are left out of the items, as the amounts before and after already show them. Only
    /// grades with at least one sale get a sales row, and its total adds the kept props of that
    /// grade.
    /// </summary>
    public ProduceReward ToReward() => new()
    {
        before_money = coinsBefore,
        after_money = player.Quantity(ItemType.money),
        before_exp = expBefore,
        after_exp = player.Exp,
        drop_equipments = [.. kept],
        drop_items = [.. ledger.TakeChanges().Where(row => row.type != (int)ItemType.money)],
        auto_sales = [.. sold.GroupBy(prop => prop.grade_type).Select(grade => new EquipmentSaleResponseInfo
        {
            grade_type = grade.Key,
            money = grade.Sum(prop => prop.Worth),
            sold_count = grade.Count(),
            total_count = grade.Count() + kept.Count(prop => prop.grade_type == grade.Key),
        })],
    };

    public ProduceBatchBattleResult ToBatch(int shows, int wins, int seconds)
    {
        var offcuts = Weekdays.OffcutsAt(ledger.Now, unpicked);
        // Given before ToReward collects the ledger's changes, or the remake points would be
        // missing from the report.
        ledger.Give(new Goods(ItemType.remake_point, 0, offcuts));
        // ToReward is called once and its result reused. Sales are reported separately, so they
        // come off the coins gained: from 1000 to 1500 with 200 from sales is a gain of 300.
        var (reward, proceeds) = (ToReward(), sold.Sum(prop => prop.Worth));
        var byUnpicking = reward.drop_items.ToLookup(row => row.type == (int)ItemType.remake_point);
        // The number of shows must be at least 1, because the average divides by it in whole
        // numbers: 100 seconds over 3 shows give 33.
        return new()
        {
            stage_id = stage.Id,
            battle_count = shows,
            total_seconds = seconds,
            average_battle_seconds = seconds / shows,
            win_rate = (float)wins / shows,
            before_money = reward.before_money,
            after_money = reward.after_money,
            gained_money = (int)(reward.after_money - reward.before_money - proceeds),
            before_exp = reward.before_exp,
            after_exp = reward.after_exp,
            gained_exp = reward.after_exp - reward.before_exp,
            drop_equipments = reward.drop_equipments,
            drop_items = [.. byUnpicking[false]],
            remake_items = [.. byUnpicking[true]],
            disposal_response_info = new()
            {
                money = proceeds,
                sold_count = sold.Count,
                remake_count = unpicked.Count,
                remake_point = offcuts,
                total_count = kept.Count + sold.Count + unpicked.Count,
            },
        };
    }

    EquipmentGradeType DrawGrade(ProduceDropSettingData lot)
    {
        // Two steps: the lot names a group of grades, and a second weighted draw picks the grade
        // within it. An equipment lot needs a row here.
        var groupId = Tables.ProduceDropEquipment.First(row => row.DropSettingId == lot.Id).DropEquipmentGroupId;
        return dice.Draw(Tables.ProduceDropEquipmentGroupDetail.AllWith(row => row.DropEquipmentGroupId, groupId), row => row.Weight).Grade;
    }

    void Sort(EquipmentEquipment prop)
    {
        // Comes first, so in a Marathon a grade marked for unpicking takes no room and is not
        // sold, even when the room is full or the grade is also marked for sale.
        if (isMarathon && player.MarathonUnpickedGrades.Contains(prop.grade_type))
            unpicked.Add(prop);
        else if (player.IsPropRoomFull || (isMarathon ? player.MarathonSoldGrades : player.SoldGrades).Contains(prop.grade_type))
        {
            // A full room sells any grade. It is tested for each prop, since keeping one may take
            // the last place.
            sold.Add(prop);
            ledger.Give(Goods.Coins(prop.Worth));
        }
        else
            kept.Add(player.Keep(prop));
    }
}

using Korvane.Engine;
using Korvane.Network.Apis;
using Korvane.Network.Entities;
using Korvane.Tour;
using Korvane.Town.Inventory;
using Thandry.Services.Core;
using Thandry.Services.Network;

namespace Korvane.Benchmarks;

/// <summary>
/// The real Prop Room with 3,000 props against 100. The longest frame of opening it, and the drawn frame in which it is sorted or
/// filtered, may each cost twice as much.
/// </summary>
static class CrowdedPropRoom
{
    const int Few = 100, Many = 3000, Rounds = 12;
    const float MostRatio = 2;

    static readonly string[] Steps = ["opening", "sorting", "filtering"];

    public static bool Run()
    {
        Renderer.WarmUp();
        using var game = new GameSession();
        game.GoToTown();
        var owned = EntityRepository.Get<PlayerEquipmentEntity>();
        EquipmentEquipment[] samples = [.. owned.Equipments];

        var visits = Enumerable.Range(0, Rounds).Select(_ => (Few: Visit(Few), Many: Visit(Many))).ToList();
        // Not the quickest of each: with few props as with many, a frame now and then takes half the usual time.
        var ratios = Steps.Select((_, step) => visits.Select(round => round.Many[step] / round.Few[step]).Order().ElementAt(Rounds / 2))
            .ToList();
        var told = string.Join(", ", Steps.Zip(ratios, (step, ratio) => $"{step} {ratio:0.00}"));
        Console.WriteLine($"The Prop Room with {Many} props against {Few}: {told} times (at most {MostRatio}).");
        return ratios.Max() <= MostRatio;

        // Fresh records for each visit, as after a sign-in: nothing has been derived from them yet.
        double[] Visit(int count)
        {
            owned.Clear();
            owned.AddEquipments([.. Enumerable.Range(1, count).Select(id =>
            {
                var piece = samples[id * 7 % samples.Length].CopyUnworn();
                piece.player_equipment_id = id;
                return piece;
            })]);
            return Measure(game);
        }
    }

    static double[] Measure(GameSession game)
    {
        game.Views.Push("TownInventory");
        var (opening, end) = (0.0, Time.Unscaled + 1);
        while (!game.Views.IsIdle || Time.Unscaled < end)
            opening = Math.Max(opening, Meters.ThreadMillisecondsOf(Frame));

        var list = game.Layer<TownInventoryLayer>().lists.OfType<InventoryListEquipment>().Single();
        var sorting = Meters.ThreadMillisecondsOf(() =>
        {
            list.tools!.sortButton.OrderButton.Click();
            Frame();
        });
        list.tools!.sortButton.OrderButton.Click();
        game.Settle();
        Frame();

        // Without the lamp poles that lead the list, so that the page changes, and a hundred props still fill it.
        var filter = list.tools.Filter;
        filter.Infos.Add(new() { EnableFilters = [1, 2, 4, 5, 6, 7, .. Enum.GetValues<InventoryFilter.CheckBoxWeaponType>().Cast<int>()] });
        ComponentLocator.Get<SortFilterDataManager>().SaveFilterData(filter);
        var filtering = Meters.ThreadMillisecondsOf(() =>
        {
            list.Refresh(isScrollToTop: true);
            Frame();
        });
        filter.ClearInfo();

        game.Views.Pop();
        game.Settle();
        return [opening, sorting, filtering];
    }

    static void Frame()
    {
        MainLoop.Step(Headless.FrameSeconds);
        Renderer.Render();
    }
}

/*
 * Drives the dialogs for filtering, sorting and choosing through clicks, then checks what was
 * stored or handed back. The filter and sort tests start from the gallery opened at the title,
 * while the member dialog is opened from the town. The store is looked up anew at each use and
 * outlives the dialogs, so it shows what a reopened list starts from.
 */
using Korvane.Common;
using Pellox.Common;
using Pellox.Development;

namespace Korvane.Tests;

public sealed class ChoosingTests : SessionTest
{
    static SortFilterDataManager Store => ComponentLocator.Get<SortFilterDataManager>();

    [Fact]
    public void AFilterCountsOnlyOnceItIsSaved()
    {
        Turn("filter");
        Game.Click("@unit_element_type_fire");
        Game.Click("@dialog_button_decision");
        // This choice is left without pressing the decision button, so the second category stays
        // empty in the store while the first keeps its 2.
        Game.Click("@unit_avatar_rarity_r");
        Game.Click("@gallery.sort");
        Assert.Equal([[2], []], Store.GetFilterData(nameof(GalleryFilter)).Infos.Select(info => info.EnableFilters));

        Game.Click("@gallery.filter");
        var list = Scenes.Find<CommonFilterList>()!;
        Assert.Equal([2], list.filterCategories[0].GetSelectFilter());
        // A reopened list is compared with what was saved: the stored choice alone is no change,
        // but clearing it is.
        Assert.False(list.IsChanged);
        Game.Click("@filter.clear");
        Assert.True(list.IsChanged);
    }

    [Fact]
    public void ASortIsKeptAndASelectorStopsAtItsLimit()
    {
        Turn("sort");
        Game.Click("@gallery.sort.name");
        Game.Click("@sort.ascending");
        Game.Click("@dialog_button_decision");
        Assert.True(Store.GetSortData(nameof(GallerySort), false, 0) is { SortType: 2, IsAscending: true });

        // Three of the four cells are chosen, which reaches the limit. The chosen ones stay
        // clickable so that one can be given back, and that frees the fourth again.
        SelectorToggleCell[] cells = [.. Scenes.Find<ToggleCellSelector>()!.gridScroll.GetCellList().Take(4).Cast<SelectorToggleCell>()];
        Array.ForEach(cells[..3], Game.Click);
        Assert.Equal([true, true, true, false], cells.Select(cell => cell.button.IsInteractable));
        Game.Click(cells[0]);
        Assert.All(cells, cell => Assert.True(cell.button.IsInteractable));
    }

    [Fact]
    public void AMemberIsChosenOnlyAfterTheCallersQuestion()
    {
        Game.GoToTown();
        CommonMemberSelectDialogExitProperties? answer = null;
        using var listening = Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message =>
            answer ??= message.Properties as CommonMemberSelectDialogExitProperties);
        Game.Open("CommonMemberSelectDialog", new CommonMemberSelectDialogProperties
        {
            DisplayCharacterIds = [103, 101],
            SelectCharacterId = 101,
            ClickThumbnailAction = _ =>
                Game.Views.Push("CommonDialog", new CommonDialogProperties { PrimaryButton = "Yes", BackButton = "No" }),
        });
        var sheet = Game.Layer<CommonMemberSelectDialogLayer>();
        Assert.Equal(["Neri", "Odile"], sheet.Models.Select(model => model.Name));
        foreach (var reply in new[] { "@dialog_button_no", "@dialog_button_yes" })
        {
            // On the second pass this proves that "no" chose nobody. Only the "yes" that follows
            // may give the answer, 103, though 101 was selected at the start.
            Assert.Null(answer);
            Game.Click(sheet.grid.GetCellList().Single(cell => cell.Index == 1));
            Game.Click(reply);
        }
        Assert.Equal(103, answer?.SelectCharacterId);
    }

    void Turn(string page)
    {
        Game.GoToTitle();
        Game.Open(DevGalleryLayer.ViewName);
        Game.Click($"@gallery.{page}");
    }
}

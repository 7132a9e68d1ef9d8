/*
 * Lets the player fill the slots with fragments and hands the chosen ids back when the view
 * closes. The list selectedIds is the only record of the choice: Add and RemoveAt change it, and
 * ShowSelection then works out every model's remainder and every slot from it. Sorting and
 * filtering go through UpdateList, which rebuilds viewModels from models and leaves the choice
 * alone.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>Chooses the fragments that go into a breeding. One kind may fill several slots; a click on a slot empties it.</summary>
public sealed class TownBreedFragmentSelectLayer : ViewLayer<BreedFragmentSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonAvatarThumbnailList list = null!;
    public SortFilterBar tools = null!;
    [Below] public List<BreedFragmentSlot> slots = [];

    BreedFragmentModel[] models = [];
    /// <summary>
    /// What the list shows, filtered and sorted. Cell indexes refer to this array and not to
    /// models.
    /// </summary>
    BreedFragmentModel[] viewModels = [];
    List<int> selectedIds = [];
    /// <summary>
    /// Stays null unless the player confirms, so closing in any other way returns null and the
    /// caller keeps its earlier choice.
    /// </summary>
    PopBreedFragmentSelectProperties? answer;

    protected override void InitializeOnce()
    {
        models = [..
            from fragments in EntityRepository.Get<PlayerSubUnitFragmentEntity>().PlayerSubUnitFragments
            where fragments.Quantity > 0
            let avatar = UnitAvatar.GetSubUnitAvatarForFragment(fragments.SubUnitId)
            where avatar is not null
            select new BreedFragmentModel(avatar, fragments.Quantity)];
        // Drops ids of kinds that the player no longer holds, as no model would count them.
        selectedIds = [.. Properties.SelectedSubUnitIds.Where(id => models.Any(model => model.SubUnitId == id))];
        list.OnCustomizeCellUpdated += (index, cell) => ((BreedFragmentCell)cell).remainingText.Set(viewModels[index].RemainingQuantity);
        tools.Initialize(
            "TownBreedFragmentSelect", UpdateList, filter => UnitSortFilter.ExecuteFilter(models, filter).Count(), () => models.Length);
        // The message comes over the shared broker, so Add checks that this layer is active before
        // taking it.
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message => Add(message.SubUnitId)).AddTo(this);
        foreach (var (index, slot) in slots.Index())
            slot.Node.Get<CommonPushButton>()!.OnClickUp.AddListener(() => RemoveAt(index));
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            answer = new() { SelectedSubUnitIds = [.. selectedIds] };
            dialog.Close();
        });
        dialog.OnClosed.AddListener(() => CloseView(answer));
    }

    protected override void OnLayerAppearOnce()
    {
        dialog.Open();
        ShowSelection();
        UpdateList();
    }

    void Add(int subUnitId)
    {
        // A click with all slots filled is ignored; one has to be emptied first.
        if (!IsActiveAndEnabled || selectedIds.Count >= slots.Count)
            return;
        selectedIds.Add(subUnitId);
        ShowSelection();
    }

    void RemoveAt(int index)
    {
        if (index >= selectedIds.Count)
            return;
        // Later ids move up to close the gap: removing index 0 from [5, 8, 5] leaves [8, 5]. Slots
        // are thus filled from the front without holes.
        selectedIds.RemoveAt(index);
        ShowSelection();
    }

    void ShowSelection()
    {
        // Covers all models, also those filtered out, so that their remainders are right when the
        // filter shows them again.
        foreach (var model in models)
            model.Fill(selectedIds.Count(id => id == model.SubUnitId));
        foreach (var (index, slot) in slots.Index())
            slot.Setup(selectedIds.ElementAtOrDefault(index));
        list.Refresh();
    }

    void UpdateList()
    {
        viewModels = [.. BreedFragmentSortFilter.ExecuteSortFilter(models, tools.Filter, tools.Sort)];
        list.Setup(Array.ConvertAll(viewModels, model => model.ThumbnailModel), models.Length);
    }
}

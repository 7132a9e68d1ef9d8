/*
 * Keeps a row of grade boxes together with the pieces that each grade holds. The owner calls Setup
 * first, which fills the boxes and reports the status; later clicks report it again through
 * OnUpdateStatus. The ticks live in the buttons and the pieces in the boxes, and the group's
 * properties are computed from both at each reading. The pieces are only as recent as the last
 * Setup.
 */
namespace Korvane.Town.Inventory;

/// <summary>A choice of grades, with a link that ticks or clears them all.</summary>
public sealed class GradeFilterCheckBoxGroup : Component
{
    [Below] public List<GradeFilterCheckBox> checkBoxes = [];
    public CommonPushButton checkAllButton = null!;
    public CommonPushButton clearButton = null!;

    /// <summary>
    /// Raised after Setup, after a click on a box and after ticking or clearing all.
    /// </summary>
    public LayoutEvent OnUpdateStatus { get; } = new();

    /// <summary>As the requests name them.</summary>
    public int[] CheckedGradeTypes => [.. checkBoxes.Where(box => box.IsOn).Select(box => (int)box.gradeType)];

    /// <summary>The pieces that would go with the ticked grades.</summary>
    public EquipmentEquipment[] CheckedEquipments => [.. checkBoxes.Where(box => box.IsOn).SelectMany(box => box.Equipments)];

    /// <summary>
    /// One ticked grade with pieces is enough, even if other ticked grades are empty.
    /// </summary>
    public bool Executable => checkBoxes.Exists(box => box.IsOn && box.Equipments is not []);
    /// <summary>
    /// Looks at all grades, ticked or not, so it tells whether any choice could lead to something.
    /// </summary>
    public bool NotExistsExecutableEquipments => checkBoxes.TrueForAll(box => box.Equipments is []);

    /// <summary>Counts the pieces of each grade anew.</summary>
    public void Setup(bool displayEquipmentCount, Func<EquipmentGradeType, bool> isOn)
    {
        checkBoxes.ForEach(box => box.Setup(displayEquipmentCount, isOn(box.gradeType)));
        UpdateStatus();
    }

    /// <summary>False, with a toast that says why, if the ticked grades hold nothing.</summary>
    public bool CheckExecutable(string nothingThereKey)
    {
        // No ticked grade and ticked grades without pieces are told apart: only the second uses
        // the caller's text.
        if (!Executable)
            this.ShowLocalizedToast(CheckedGradeTypes is [] ? "TownInventorySellBundleDialogLayer-NotSelectedGrade" : nothingThereKey);
        return Executable;
    }

    protected override void OnCreated()
    {
        checkBoxes.ForEach(box => box.button.OnClickUp.AddListener(UpdateStatus));
        checkAllButton.OnClickUp.AddListener(() => SetAll(true));
        clearButton.OnClickUp.AddListener(() => SetAll(false));
    }

    void SetAll(bool isOn)
    {
        checkBoxes.ForEach(box => box.button.SetStateOn(isOn));
        // One report after all boxes are set, so listeners of this call see the finished choice.
        UpdateStatus();
    }

    void UpdateStatus()
    {
        // A single cleared box brings back the link that ticks all, so just one of the two links
        // is shown.
        var isAllOn = checkBoxes.TrueForAll(box => box.IsOn);
        checkAllButton.Node.SetActive(!isAllOn);
        clearButton.Node.SetActive(isAllOn);
        OnUpdateStatus.Invoke();
    }
}

public sealed class GradeFilterCheckBox : Component
{
    public EquipmentGradeType gradeType;
    public CommonPushButton button = null!;
    public Text countText = null!;

    public bool IsOn => button.IsOn;
    public EquipmentEquipment[] Equipments { get; private set; } = [];

    public void Setup(bool displayEquipmentCount, bool isOn)
    {
        // Gathered even when the count is hidden, because Executable and CheckedEquipments need
        // the pieces.
        Equipments = [.. EntityRepository.Get<PlayerEquipmentEntity>().Equipments.SalableEquipmentsWithGradeType(gradeType)];
        countText.SetOrHide(displayEquipmentCount ? Equipments.Length : null);
        button.SetStateOn(isOn);
    }
}

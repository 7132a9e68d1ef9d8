/*
 * Shows the large portrait of the chosen unit with the chosen face. The dropdown and the face
 * buttons hold the state, and UpdateView reads both. OnNext and OnPrev go through Step, which sets
 * the two and then redraws.
 */
using FaceType = Pellox.Common.AvatarLargeMask.FaceType;

namespace Pellox.Development;

/// <summary>Steps through every large portrait and its three faces.</summary>
public sealed class TestUnitViewLayer : TestScreen
{
    public AvatarLargeMask avatarLarge = null!;
    public DebugAvatarSelector unitDropdown = null!;
    public CommonPushButtonGroup faces = null!;
    public CommonPushButton avatarLargeToggle = null!;

    /// <summary>
    /// With no button selected, the face with value 0 is used. The buttons must stand in the order
    /// of the enum's values.
    /// </summary>
    FaceType CurrentFace => (FaceType)(faces.SelectButton?.Index ?? 0);

    /// <summary>
    /// Goes through the faces first and moves to the next unit, at Normal, only after Sad. This
    /// needs Sad to be the last of the consecutive values. OnPrev does not mirror it: it goes
    /// straight to the unit before, at Normal.
    /// </summary>
    public void OnNext() => Step(CurrentFace == FaceType.Sad ? 1 : 0, CurrentFace == FaceType.Sad ? FaceType.Normal : CurrentFace + 1);

    public void OnPrev() => Step(-1, FaceType.Normal);

    public void UpdateView()
    {
        avatarLarge.Node.SetActive(avatarLargeToggle.IsOn);
        if (avatarLargeToggle.IsOn)
            avatarLarge.Setup(unitDropdown.Current.Id, isResumeReload: false, CurrentFace);
    }

    protected override void OnLayerAppearOnce()
    {
        unitDropdown.dropDown.Chosen.AddListener(UpdateView);
        faces.OnUpdateSelectButton.AddListener(_ => UpdateView());
        Step(0, FaceType.Normal);
    }

    void Step(int units, FaceType face)
    {
        unitDropdown.Step(units);
        faces.SelectedIndex((int)face);
        UpdateView();
    }
}

/*
 * Sets the development path flags from one toggle and lists what six sample asset paths turn into.
 * Refresh sets the flags before it asks for the paths, so that the answers reflect the toggle's
 * present state; OnStart calls it once to fill the text.
 */
using Pellox.Development.DevelopmentPath;

namespace Pellox.Development;

/// <summary>Shows where a few paths lead, with and without the development folders.</summary>
public sealed class GalleryPaths : Component
{
    /// <summary>
    /// Shared by the info that is added and the costume path that is looked up, so both speak of
    /// the same avatar. The sample costume path contains 101 too and has to change along with it.
    /// </summary>
    const string AvatarKey = "101";

    public CommonPushButton developToggle = null!;
    public Text pathsText = null!;

    public void Refresh()
    {
        var on = developToggle.IsOn;
        DevelopmentPathUtility.AddDevelopment3dInfo(new(AvatarKey, on, on, on, on, on));
        DevelopmentPathUtility.SetDevelopmentAnimation3dInfo(new(on, on));
        DevelopmentPathUtility.SetDevelopmentStage3dInfo(new(on, on, on, on));
        DevelopmentPathUtility.SetDevelopmentAccessoryFlag(on);
        DevelopmentPathUtility.SetDevelopmentSoundFlag(on);
        pathsText.Value = string.Join('\n',
            DevelopmentPathUtility.Replace(Development3dPath.Costume, AvatarKey, "DlcAssets/Units/101/Costume"),
            DevelopmentPathUtility.ReplaceAccessoryPath("DlcAssets/Units/Lantern"),
            DevelopmentPathUtility.Replace(Development3dPath.DanceMotion, "DlcAssets/Animations/Jig"),
            DevelopmentPathUtility.ReplaceIdleMotionPath(@"DlcAssets\IdleAnimations\Sway"),
            DevelopmentPathUtility.Replace(Development3dPath.StageMain, "DlcScenes/Stages/Quay"),
            DevelopmentPathUtility.ReplaceBgmPath("Sounds/BGM/home"));
    }

    protected override void OnStart() => Refresh();
}

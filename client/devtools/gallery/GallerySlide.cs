namespace Pellox.Development;

/// <summary>Starts the slide on its object with all performers.</summary>
public sealed class GallerySlide : Component
{
    public CommonCharacterSlide slide = null!;

    protected override void OnStart()
    {
        slide.Initialize([.. MasterDataManager.Current.Character.Where(row => row.IsValidDownloadDisplay).Select(row => row.Id)]);
        slide.UpdateUI();
        slide.OnAnimation(CommonCharacterSlide.TransitionType.First);
    }
}

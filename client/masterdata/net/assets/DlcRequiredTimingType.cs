/*
 * Names the moments for which assets are required. DlcRequiredExtension compares them by equality.
 */
namespace MasterData;

public enum DlcRequiredTimingType
{
    Boot = 1,
    Title = 2,
    Tutorial = 3,
    JasracMusic = 4,
    All = 5,
    TutorialFull = 6,
    TutorialMinimum = 7,
}

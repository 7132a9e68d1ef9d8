/*
 * Numbers the points that tutorial progress is measured by. The values have gaps, so a member
 * inserted between two others needs its own explicit number.
 */
namespace MasterData;

public enum TutorialLogPassingPointType
{
    TermsOfService = 1,
    ConfirmTutorialDlc = 10,
    DownloadTutorialDlc = 11,
    DemoProduce = 40,
    DownloadMinimum = 50,
    OpenUnit = 60,
    EditDeck = 70,
    Produce = 100,
    ProduceBossChallenge = 110,
    EquipmentMember = 120,
    SelectDownloadMinimumIfSkipTutorial = 900,
    FinishDownloadMinimumIfSkipTutorial = 901,
    SelectSkip = 1000,
}

/*
 * Keys the TutorialAdvData rows, which ResourcePath searches by these members.
 */
namespace MasterData;

public enum TutorialAdvType
{
    StartTutorial = 1,
    AfterDemoProduce = 2,
    MemberJoin = 3,
    Produce = 4,
    Equipment = 5,
    EndTutorial = 6,
}

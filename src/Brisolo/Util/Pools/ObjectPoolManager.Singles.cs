/*
 * Hands out and takes back the things named in SinglePoolType, through the PopAt, PopAtLocal and
 * PushToPool methods of the other part of the class. No pop here calls SwitchOn, so the caller
 * must set Active itself. PushAll passes over this sort, so a thing stays in use across
 * restaurants until it is pushed back.
 */
namespace Brisolo;

/// <summary>Things of which there is only one sort. They come out switched off, so that they can be dressed first.</summary>
public sealed partial class ObjectPoolManager
{
    public SceneObject PopFromPoolStaff(Vector3 position) => PopAt(SinglePoolType.Staff, position);

    public SceneObject PopFromPoolGuideArrow(Vector3 position) => PopAt(SinglePoolType.GuideArrow, position);

    /// <summary>
    /// The position is local: it counts from the idle parent until the caller gives the thing
    /// another one.
    /// </summary>
    public SceneObject PopFromPoolGuideArrowUI(Vector3 position) => PopAtLocal(SinglePoolType.GuideArrowUI, position);

    public SceneObject PopFromPoolKioskBalloon(Vector3 position) => PopAtLocal(SinglePoolType.KioskBalloon, position);

    public SceneObject PopFromPoolMoneyArea(Vector3 position) => PopAtLocal(SinglePoolType.MoneyArea, position);

    /// <summary>
    /// Push to the kind it was popped from: another pool would only switch the thing off and never
    /// hand it out again.
    /// </summary>
    public void PushToPoolStaff(SceneObject trans) => PushToPool(SinglePoolType.Staff, trans);

    public void PushToPoolGuideArrow(SceneObject trans) => PushToPool(SinglePoolType.GuideArrow, trans);

    public void PushToPoolGuideArrowUI(SceneObject trans) => PushToPool(SinglePoolType.GuideArrowUI, trans);

    public void PushToPoolKioskBalloon(SceneObject trans) => PushToPool(SinglePoolType.KioskBalloon, trans);

    public void PushToPoolMoneyArea(SceneObject trans) => PushToPool(SinglePoolType.MoneyArea, trans);
}
